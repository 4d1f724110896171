package shop.sentonce

import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import okhttp3.Connection
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/**
 * OkHttp sends a request again when its line breaks, and after a 408 or 503. The shop may have done by then what was
 * asked for, so a change is only sent again where the shop cannot have seen it.
 *
 * This leans on OkHttp 4, also on its `internal` classes: look again when OkHttp 5 comes.
 */
internal object ChangesOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val isChange = request.method != "GET" && request.method != "HEAD"
    // On a line that was closed here nothing goes out, and OkHttp takes another.
    if (!isChange || chain.connection()?.closeIfEnded() == true) return chain.proceed(request)
    val answer =
      try {
        chain.proceed(request)
      } catch (broken: IOException) {
        if (chain.call().isCanceled() || broken.saysUnseen()) throw broken
        // OkHttp never sends again after this one.
        throw ProtocolException(broken.message).apply { initCause(broken) }
      }
    if (answer.code != 408 && answer.code != 503) return answer
    // "At once", or no time at all, would have OkHttp send it again.
    return answer.newBuilder().header("Retry-After", "1").build()
  }

  /** OkHttp itself looks only after ten seconds of rest, and many shops close earlier. HTTP/2 tells by itself. */
  private fun Connection.closeIfEnded(): Boolean {
    if (protocol() != Protocol.HTTP_1_1) return false
    val socket = socket()
    try {
      val timeout = socket.soTimeout
      socket.soTimeout = 1
      try {
        // Zero bytes are a word between the two ends of a secure line.
        while (socket.getInputStream().read(ByteArray(1)) == 0) continue
      } finally {
        socket.soTimeout = timeout
      }
    } catch (_: SocketTimeoutException) {
      return false
    } catch (_: IOException) {}
    runCatching { socket.close() }
    return true
  }

  private fun IOException.saysUnseen(): Boolean =
    this is ConnectionShutdownException || (this is StreamResetException && errorCode == ErrorCode.REFUSED_STREAM)
}
