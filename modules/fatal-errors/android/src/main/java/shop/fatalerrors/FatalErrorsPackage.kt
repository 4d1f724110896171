package shop.fatalerrors

import android.content.Context
import com.facebook.react.bridge.ReactMarker
import com.facebook.react.bridge.ReactMarkerConstants
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/** Errors that end the script end the app, too: expo-updates swallows them later on, and the page would stay white. */
class FatalErrorsPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(
      object : ReactNativeHostHandler {
        // Until the first screen is there, expo-updates may take back new code that fails.
        @Volatile private var isDrawn = false

        init {
          ReactMarker.addListener { name, _, _ ->
            if (name == ReactMarkerConstants.CONTENT_APPEARED) isDrawn = true
          }
        }

        override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
          if (isDrawn) throw exception
        }
      }
    )
}
