package shop.androidfacts

import android.content.Context
import android.os.Build
import android.webkit.WebSettings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Tells what only Android knows. */
class AndroidFactsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("AndroidFacts")

    AsyncFunction<String>("installerPackage") { installerPackage() ?: "" }

    AsyncFunction("webViewUserAgent") Coroutine { -> webViewUserAgent() }
  }

  /** The package name of the store that installed the app. */
  private fun installerPackage(): String? {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
      return context.packageManager.getInstallSourceInfo(context.packageName).installingPackageName
    }
    @Suppress("DEPRECATION")
    return context.packageManager.getInstallerPackageName(context.packageName)
  }

  /**
   * Null on a phone without a web view. The web view may have to start first, and the queue on which other functions
   * run does not wait for it.
   */
  private suspend fun webViewUserAgent(): String? = withContext(Dispatchers.IO) {
    runCatching { WebSettings.getDefaultUserAgent(context) }.getOrNull()
  }
}
