package shop.siblingstore

import android.content.Context
import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.async
import kotlinx.coroutines.awaitAll
import kotlinx.coroutines.withContext

/** Keeps this app's copy of the group's entries and fetches those of its siblings. The script merges them. */
class SiblingStoreModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("SiblingStore")

    AsyncFunction("writeCopy") { group: String, copy: String -> SealedCopy.write(context, group, copy) }

    AsyncFunction("readCopies") Coroutine { group: String -> readCopies(group) }
  }

  /** Side by side, since Android may have to start each sibling first. */
  private suspend fun readCopies(group: String): List<String> = withContext(Dispatchers.IO) {
    val asked = siblings().map { authority -> async { copyOf(authority, group) } }
    listOfNotNull(SealedCopy.read(context, group)) + asked.awaitAll().filterNotNull()
  }

  /** Any app can claim to be a sibling, and would hand the shopper a stranger's sign-in. */
  @Suppress("DEPRECATION")
  private fun siblings(): List<String> =
    context.packageManager.queryIntentContentProviders(Intent(READ), 0)
      .map { it.providerInfo }
      .filter { it.packageName != context.packageName && context.isSignedAlike(it.applicationInfo.uid) }
      .map { it.authority }

  /** "Unstable", or Android would end this app together with a sibling that dies while it answers. */
  private fun copyOf(authority: String, group: String): String? = runCatching {
    context.contentResolver.acquireUnstableContentProviderClient(authority)?.use { sibling ->
      sibling.call(READ, group, null)?.getString(COPY)
    }
  }.getOrNull()
}
