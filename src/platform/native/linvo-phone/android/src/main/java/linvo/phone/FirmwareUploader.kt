package linvo.phone

import android.content.Context
import android.net.Uri
import android.os.Build
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import no.nordicsemi.android.dfu.DfuProgressListenerAdapter
import no.nordicsemi.android.dfu.DfuServiceController
import no.nordicsemi.android.dfu.DfuServiceInitiator
import no.nordicsemi.android.dfu.DfuServiceListenerHelper

class FirmwareUpload : Record {
  @Field val deviceAddress: String = ""
  @Field val deviceName: String? = null
  @Field val filePath: String = ""
  @Field val packetsReceiptNotificationsEnabled: Boolean? = null
  @Field val packetReceiptNotificationParameter: Int = 0
  @Field val retries: Int? = null
  @Field val maxMtu: Int? = null
}

class FirmwareUploader : Module() {
  private var running: Promise? = null
  private var controller: DfuServiceController? = null

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("FirmwareUploader")
    Events("progress")

    AsyncFunction("start") { upload: FirmwareUpload, promise: Promise ->
      if (running != null) {
        promise.reject("BUSY", "An upload is running", null)
      } else {
        try {
          controller = initiatorOf(upload).start(context, FirmwareService::class.java)
          DfuServiceListenerHelper.registerProgressListener(context, listener)
          running = promise
        } catch (error: IllegalStateException) {
          promise.reject("UNSEEN", "Android starts no upload for an app that nobody sees", error)
        }
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("abort") { controller?.abort() }.runOnQueue(Queues.MAIN)
  }

  private fun initiatorOf(upload: FirmwareUpload): DfuServiceInitiator {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) {
      DfuServiceInitiator.createDfuNotificationChannel(context)
    }
    val initiator = DfuServiceInitiator(upload.deviceAddress)
      .setDeviceName(upload.deviceName)
      .setZip(Uri.parse(upload.filePath))
      .setPacketsReceiptNotificationsValue(upload.packetReceiptNotificationParameter)
    upload.packetsReceiptNotificationsEnabled?.let { initiator.setPacketsReceiptNotificationsEnabled(it) }
    upload.retries?.let { initiator.setNumberOfRetries(it) }
    upload.maxMtu?.let { initiator.setMtu(it) }
    return initiator
  }

  private val listener = object : DfuProgressListenerAdapter() {
    override fun onProgressChanged(
      deviceAddress: String,
      percent: Int,
      speed: Float,
      avgSpeed: Float,
      currentPart: Int,
      partsTotal: Int,
    ) = sendEvent("progress", mapOf("percent" to percent))

    override fun onDfuCompleted(deviceAddress: String) = finish { it.resolve() }

    override fun onDfuAborted(deviceAddress: String) = finish { it.reject("ABORTED", "DFU ABORTED", null) }

    override fun onError(deviceAddress: String, error: Int, errorType: Int, message: String?) =
      finish { it.reject(error.toString(), message, null) }
  }

  private fun finish(settle: (Promise) -> Unit) {
    DfuServiceListenerHelper.unregisterProgressListener(context, listener)
    running?.let(settle)
    running = null
    controller = null
  }
}
