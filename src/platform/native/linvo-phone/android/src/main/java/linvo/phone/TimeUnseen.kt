package linvo.phone

import android.content.Context
import android.os.Handler
import android.os.Looper
import android.os.PowerManager
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Milliseconds, for an app that hangs. Others end it themselves. */
private const val LONGEST = 600_000L

/** In an app that was left, timers run as long as some task does. Without the lock, the phone would fall asleep. */
class TimeUnseen : Module() {
  private var task: Int? = null
  private var lock: PowerManager.WakeLock? = null
  private val handler = Handler(Looper.getMainLooper())

  override fun definition() = ModuleDefinition {
    Name("TimeUnseen")
    // iPhones alone send "expiry".
    Events("expiry", "due")

    AsyncFunction("begin") { begin() }.runOnQueue(Queues.MAIN)

    AsyncFunction("end") { end() }.runOnQueue(Queues.MAIN)

    AsyncFunction("remind") { id: Int, milliseconds: Int -> remind(id, milliseconds) }.runOnQueue(Queues.MAIN)

    OnDestroy {
      handler.removeCallbacksAndMessages(null)
      releaseLock()
    }
  }

  /** The script's own timers are frame callbacks, which some phones stop seconds after an app was left. */
  private fun remind(id: Int, milliseconds: Int) {
    handler.postDelayed({ sendEvent("due", mapOf("id" to id)) }, milliseconds.toLong())
  }

  private fun reactContext(): ReactContext =
    appContext.reactContext as? ReactContext ?: throw Exceptions.ReactContextLost()

  private fun begin() {
    end()
    val context = reactContext()
    val power = context.getSystemService(Context.POWER_SERVICE) as PowerManager
    val lock = power.newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "linvo:TimeUnseen")
    lock.setReferenceCounted(false)
    lock.acquire(LONGEST)
    this.lock = lock
    val config = HeadlessJsTaskConfig("TimeUnseen", Arguments.createMap(), LONGEST, true)
    task = HeadlessJsTaskContext.getInstance(context).startTask(config)
  }

  private fun end() {
    releaseLock()
    val task = this.task ?: return
    this.task = null
    HeadlessJsTaskContext.getInstance(reactContext()).finishTask(task)
  }

  private fun releaseLock() {
    lock?.release()
    lock = null
  }
}
