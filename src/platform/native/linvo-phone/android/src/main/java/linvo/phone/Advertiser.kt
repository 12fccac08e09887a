package linvo.phone

import android.bluetooth.BluetoothManager
import android.bluetooth.le.AdvertiseCallback
import android.bluetooth.le.AdvertiseData
import android.bluetooth.le.AdvertiseSettings
import android.bluetooth.le.BluetoothLeAdvertiser
import android.content.Context
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The number that no company has. */
private const val NO_COMPANY = 0xFFFF

class Advertiser : Module() {
  private var running: AdvertiseCallback? = null

  private val advertiser: BluetoothLeAdvertiser?
    get() {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val manager = context.getSystemService(Context.BLUETOOTH_SERVICE) as? BluetoothManager
      return manager?.adapter?.bluetoothLeAdvertiser
    }

  override fun definition() = ModuleDefinition {
    Name("Advertiser")

    AsyncFunction("start") { payload: String, promise: Promise ->
      stop()
      val advertiser = this@Advertiser.advertiser
      if (advertiser == null) {
        promise.reject("UNAVAILABLE", "Bluetooth is off, or this phone can't advertise", null)
      } else {
        val callback = callbackFor(promise)
        try {
          advertiser.startAdvertising(SETTINGS, dataOf(payload), callback)
          running = callback
        } catch (error: SecurityException) {
          promise.reject("NOT_PERMITTED", "The app may not advertise", error)
        }
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("stop") { stop() }.runOnQueue(Queues.MAIN)

    OnDestroy { stop() }
  }

  private fun callbackFor(promise: Promise) = object : AdvertiseCallback() {
    override fun onStartSuccess(settingsInEffect: AdvertiseSettings) = promise.resolve()

    override fun onStartFailure(errorCode: Int) {
      if (running === this) running = null
      promise.reject("FAILED", "Advertising failed: $errorCode", null)
    }
  }

  private fun stop() {
    val callback = running ?: return
    running = null
    try {
      advertiser?.stopAdvertising(callback)
    } catch (_: SecurityException) {
      // Whoever took the permission back has ended it, too.
    }
  }

  private fun dataOf(payload: String): AdvertiseData {
    val bytes = payload.chunked(2) { it.toString().toInt(16).toByte() }.toByteArray()
    return AdvertiseData.Builder().addManufacturerData(NO_COMPANY, bytes).build()
  }

  private companion object {
    val SETTINGS: AdvertiseSettings = AdvertiseSettings.Builder()
      .setAdvertiseMode(AdvertiseSettings.ADVERTISE_MODE_LOW_LATENCY)
      .setTxPowerLevel(AdvertiseSettings.ADVERTISE_TX_POWER_HIGH)
      .setConnectable(false)
      .build()
  }
}
