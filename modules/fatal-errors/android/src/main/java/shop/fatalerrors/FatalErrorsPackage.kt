package shop.fatalerrors

import android.content.Context
import android.os.SystemClock
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/** At first, expo-updates may take back new code that fails. */
private const val START_MILLISECONDS = 30_000

/** Errors that end the script end the app, too: expo-updates swallows them later on, and the page would stay white. */
class FatalErrorsPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(
      object : ReactNativeHostHandler {
        // A push may have started the process long before the script.
        private val start = SystemClock.uptimeMillis()

        override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
          if (SystemClock.uptimeMillis() - start > START_MILLISECONDS) throw exception
        }
      }
    )
}
