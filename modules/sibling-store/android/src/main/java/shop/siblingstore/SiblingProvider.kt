package shop.siblingstore

import android.content.ContentProvider
import android.content.ContentValues
import android.content.Context
import android.content.pm.PackageManager
import android.database.Cursor
import android.net.Uri
import android.os.Binder
import android.os.Bundle
import android.os.Process

internal const val READ = "shop.siblingstore.READ"
internal const val COPY = "copy"

internal fun Context.isSignedAlike(uid: Int): Boolean =
  packageManager.checkSignatures(Process.myUid(), uid) == PackageManager.SIGNATURE_MATCH

/** Shows this app's copy to apps that are signed with the same key. Nobody can write through it. */
class SiblingProvider : ContentProvider() {
  override fun call(method: String, arg: String?, extras: Bundle?): Bundle? {
    val app = context ?: return null
    if (!app.isSignedAlike(Binder.getCallingUid())) throw SecurityException("Not an app of the group")
    if (method != READ || arg == null) return null
    return Bundle().apply { putString(COPY, runCatching { SealedCopy.read(app, arg) }.getOrNull()) }
  }

  override fun onCreate(): Boolean = true

  override fun getType(uri: Uri): String? = null

  override fun query(uri: Uri, columns: Array<String>?, where: String?, args: Array<String>?, order: String?): Cursor? =
    null

  override fun insert(uri: Uri, values: ContentValues?): Uri? = null

  override fun update(uri: Uri, values: ContentValues?, where: String?, args: Array<String>?): Int = 0

  override fun delete(uri: Uri, where: String?, args: Array<String>?): Int = 0
}
