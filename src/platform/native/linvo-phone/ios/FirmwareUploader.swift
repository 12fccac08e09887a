import ExpoModulesCore
import NordicDFU

struct FirmwareUpload: Record {
  @Field var deviceAddress: String = ""
  @Field var filePath: String = ""
  @Field var alternativeAdvertisingNameEnabled: Bool = true
  @Field var packetReceiptNotificationParameter: Int = 0
}

public class FirmwareUploader: Module, DFUServiceDelegate, DFUProgressDelegate {
  private var running: Promise?
  private var controller: DFUServiceController?

  public func definition() -> ModuleDefinition {
    Name("FirmwareUploader")
    Events("progress")

    AsyncFunction("start") { (upload: FirmwareUpload, promise: Promise) in
      guard self.running == nil else {
        return promise.reject("BUSY", "An upload is running")
      }
      guard let device = UUID(uuidString: upload.deviceAddress), let file = URL(string: upload.filePath) else {
        return promise.reject("INVALID_ARGUMENT", "The device or the file has no valid address")
      }
      let initiator = DFUServiceInitiator().with(firmware: try DFUFirmware(urlToZipFile: file))
      initiator.delegate = self
      initiator.progressDelegate = self
      initiator.alternativeAdvertisingNameEnabled = upload.alternativeAdvertisingNameEnabled
      initiator.packetReceiptNotificationParameter = UInt16(clamping: upload.packetReceiptNotificationParameter)
      self.running = promise
      self.controller = initiator.start(targetWithIdentifier: device)
    }
    .runOnQueue(.main)

    AsyncFunction("abort") {
      _ = self.controller?.abort()
    }
    .runOnQueue(.main)
  }

  public func dfuProgressDidChange(
    for part: Int,
    outOf totalParts: Int,
    to progress: Int,
    currentSpeedBytesPerSecond: Double,
    avgSpeedBytesPerSecond: Double
  ) {
    sendEvent("progress", ["percent": progress])
  }

  public func dfuStateDidChange(to state: DFUState) {
    switch state {
    case .completed:
      finish { $0.resolve() }
    case .aborted:
      finish { $0.reject("ABORTED", "DFU ABORTED") }
    default:
      break
    }
  }

  public func dfuError(_ error: DFUError, didOccurWithMessage message: String) {
    let code = error == .deviceDisconnected ? "DFUErrorDeviceDisconnected" : "DFUError\(error.rawValue)"
    finish { $0.reject(code, message) }
  }

  private func finish(_ settle: (Promise) -> Void) {
    if let running {
      settle(running)
    }
    running = nil
    controller = nil
  }
}
