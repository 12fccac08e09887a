import ExpoModulesCore
import UIKit

/** iPhones suspend an app seconds after it was left, unless it asks for time, and end one that takes more than it gets. */
public class TimeUnseen: Module {
  private var task = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("TimeUnseen")
    Events("expiry")

    AsyncFunction("begin") {
      self.begin()
    }
    .runOnQueue(.main)

    AsyncFunction("end") {
      self.end()
    }
    .runOnQueue(.main)
  }

  private func begin() {
    end()
    task = UIApplication.shared.beginBackgroundTask(withName: "TimeUnseen") {
      let expired = self.task
      self.sendEvent("expiry")
      DispatchQueue.main.asyncAfter(deadline: .now() + 1) {
        // Somebody may have come back and left again.
        if self.task == expired {
          self.end()
        }
      }
    }
  }

  private func end() {
    guard task != .invalid else { return }
    UIApplication.shared.endBackgroundTask(task)
    task = .invalid
  }
}
