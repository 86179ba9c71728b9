package solvano

import android.app.Activity
import android.content.Intent
import java.io.File

/**
 * Where memory is short, Android closes the app behind the gallery, and gives the chosen picture to its next start. The
 * script that asked for it is gone by then: the new one finds it here.
 */
fun keepPicture(app: Activity, brought: Intent?) {
  val picture = brought?.data ?: brought?.clipData?.getItemAt(0)?.uri ?: return
  val kept = File(app.cacheDir, "ImagePicker/returned")
  // Whatever fails of it, the app starts, and the picture can be chosen again.
  runCatching {
    kept.parentFile?.mkdirs()
    app.contentResolver.openInputStream(picture)?.use { from -> kept.outputStream().use { from.copyTo(it) } }
  }
}
