package shop.installsource

import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells the package name of the store that installed the app. */
class InstallSourceModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("InstallSource")

    AsyncFunction<String>("installerPackage") { installerPackage() ?: "" }
  }

  private fun installerPackage(): String? {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
      return context.packageManager.getInstallSourceInfo(context.packageName).installingPackageName
    }
    @Suppress("DEPRECATION")
    return context.packageManager.getInstallerPackageName(context.packageName)
  }
}
