import CoreBluetooth
import ExpoModulesCore

/** iPhones let apps advertise services alone, so the bytes go out as the beginning of a service's id. */
public class Advertiser: Module {
  private lazy var peripheral = Peripheral()

  public func definition() -> ModuleDefinition {
    Name("Advertiser")

    AsyncFunction("start") { (payload: String, promise: Promise) in
      let id = payload.padding(toLength: 32, withPad: "0", startingAt: 0)
      let groups = [8, 4, 4, 4, 12].reduce(into: (rest: Substring(id), parts: [String]())) { result, length in
        result.parts.append(String(result.rest.prefix(length)))
        result.rest = result.rest.dropFirst(length)
      }
      guard let uuid = UUID(uuidString: groups.parts.joined(separator: "-")) else {
        return promise.reject("INVALID_ARGUMENT", "The payload isn't hexadecimal")
      }
      self.peripheral.start(CBUUID(nsuuid: uuid), promise)
    }
    .runOnQueue(.main)

    AsyncFunction("stop") {
      self.peripheral.stop()
    }
    .runOnQueue(.main)
  }
}

private class Peripheral: NSObject, CBPeripheralManagerDelegate {
  private var manager: CBPeripheralManager?
  /** Waits until Bluetooth is ready, then for the phone to advertise. */
  private var waiting: (service: CBUUID, promise: Promise)?

  func start(_ service: CBUUID, _ promise: Promise) {
    stop()
    waiting = (service, promise)
    if let manager {
      peripheralManagerDidUpdateState(manager)
    } else {
      manager = CBPeripheralManager(delegate: self, queue: .main)
    }
  }

  func stop() {
    waiting?.promise.reject("STOPPED", "Stopped before it was on the air")
    waiting = nil
    if manager?.isAdvertising == true {
      manager?.stopAdvertising()
    }
  }

  func peripheralManagerDidUpdateState(_ manager: CBPeripheralManager) {
    guard let waiting else { return }
    switch manager.state {
    case .poweredOn:
      manager.startAdvertising([CBAdvertisementDataServiceUUIDsKey: [waiting.service]])
    case .unknown, .resetting:
      break
    default:
      waiting.promise.reject("UNAVAILABLE", "Bluetooth is off, or the app may not use it")
      self.waiting = nil
    }
  }

  func peripheralManagerDidStartAdvertising(_ manager: CBPeripheralManager, error: Error?) {
    if let error {
      waiting?.promise.reject("FAILED", error.localizedDescription)
    } else {
      waiting?.promise.resolve()
    }
    waiting = nil
  }
}
