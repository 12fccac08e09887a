package linvo.phone

import android.app.Activity
import no.nordicsemi.android.dfu.DfuBaseService

/** Goes on sending firmware while the app is in the background: a half-written device is out of order. */
class FirmwareService : DfuBaseService() {
  /** The activity behind the notification: the app itself. */
  override fun getNotificationTarget(): Class<out Activity>? {
    val activity = packageManager.getLaunchIntentForPackage(packageName)?.component ?: return null
    return Class.forName(activity.className).asSubclass(Activity::class.java)
  }
}
