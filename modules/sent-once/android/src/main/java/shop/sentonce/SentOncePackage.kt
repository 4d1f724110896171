package shop.sentonce

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.File
import java.util.concurrent.TimeUnit
import okhttp3.Cache
import okhttp3.ConnectionPool
import okhttp3.Response

private const val CACHE_BYTES = 10L * 1024 * 1024

/** Gives the app a network client that sends no change twice. */
class SentOncePackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          // One for all clients: they share the folder.
          val cache by lazy { Cache(File(application.cacheDir, "http-cache"), CACHE_BYTES) }
          OkHttpClientProvider.setOkHttpClientFactory {
            OkHttpClientProvider.createClientBuilder()
              .cache(cache)
              // Many networks forget a line that rests for longer, without a word, and a change on it would fail.
              .connectionPool(ConnectionPool(5, 1, TimeUnit.MINUTES))
              .addNetworkInterceptor(ChangesOnce)
              .addNetworkInterceptor { chain -> chain.proceed(chain.request()).keptIfText() }
              .build()
          }
        }
      }
    )

  /**
   * Photos and documents are kept elsewhere, and would push everything else out of the cache. Drawings (SVG) come as
   * text, and only it keeps them.
   */
  private fun Response.keptIfText(): Response {
    val type = body?.contentType()
    if (type == null || type.type == "text" || Regex("(json|xml)$") in type.subtype) return this
    return newBuilder().header("Cache-Control", "no-store").build()
  }
}
