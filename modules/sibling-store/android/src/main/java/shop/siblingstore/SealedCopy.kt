package shop.siblingstore

import android.content.Context
import android.security.keystore.KeyGenParameterSpec
import android.security.keystore.KeyPermanentlyInvalidatedException
import android.security.keystore.KeyProperties
import android.util.Base64
import java.security.KeyStore
import javax.crypto.BadPaddingException
import javax.crypto.Cipher
import javax.crypto.KeyGenerator
import javax.crypto.SecretKey
import javax.crypto.spec.GCMParameterSpec

/** This app's copy of a group's entries, encrypted with a key that never leaves the phone's key store. */
internal object SealedCopy {
  private const val NAME = "shop.siblingstore"
  private const val KEY_STORE = "AndroidKeyStore"
  private const val CIPHER = "AES/GCM/NoPadding"
  private const val IV_BYTES = 12
  private const val TAG_BITS = 128

  /**
   * Null when there is none, or when nobody can open it any more, as on a phone that was restored from a backup. A key
   * store that only fails to answer says nothing about the copy: that is an error.
   */
  @Synchronized
  fun read(context: Context, group: String): String? {
    val stored = preferences(context).getString(group, null) ?: return null
    val key = knownKey() ?: return null
    return try {
      val bytes = Base64.decode(stored, Base64.NO_WRAP)
      val cipher = Cipher.getInstance(CIPHER)
      cipher.init(Cipher.DECRYPT_MODE, key, GCMParameterSpec(TAG_BITS, bytes, 0, IV_BYTES))
      String(cipher.doFinal(bytes, IV_BYTES, bytes.size - IV_BYTES), Charsets.UTF_8)
    } catch (_: KeyPermanentlyInvalidatedException) {
      null
    } catch (_: BadPaddingException) {
      null
    } catch (_: IllegalArgumentException) {
      null
    }
  }

  @Synchronized
  fun write(context: Context, group: String, copy: String) {
    val cipher = Cipher.getInstance(CIPHER)
    cipher.init(Cipher.ENCRYPT_MODE, knownKey() ?: newKey())
    val bytes = cipher.iv + cipher.doFinal(copy.toByteArray(Charsets.UTF_8))
    val isWritten = preferences(context).edit().putString(group, Base64.encodeToString(bytes, Base64.NO_WRAP)).commit()
    check(isWritten) { "The group's entries could not be written" }
  }

  private fun preferences(context: Context) = context.getSharedPreferences(NAME, Context.MODE_PRIVATE)

  private fun knownKey(): SecretKey? {
    val store = KeyStore.getInstance(KEY_STORE)
    store.load(null)
    return store.getKey(NAME, null) as? SecretKey
  }

  private fun newKey(): SecretKey {
    val generator = KeyGenerator.getInstance(KeyProperties.KEY_ALGORITHM_AES, KEY_STORE)
    generator.init(
      KeyGenParameterSpec.Builder(NAME, KeyProperties.PURPOSE_ENCRYPT or KeyProperties.PURPOSE_DECRYPT)
        .setBlockModes(KeyProperties.BLOCK_MODE_GCM)
        .setEncryptionPaddings(KeyProperties.ENCRYPTION_PADDING_NONE)
        .build()
    )
    return generator.generateKey()
  }
}
