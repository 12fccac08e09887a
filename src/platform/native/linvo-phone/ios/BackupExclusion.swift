import ExpoModulesCore

/** Networks and their keys stay on the phone: no cloud backup takes them along. */
public class BackupExclusion: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    let files = FileManager.default
    guard let documents = files.urls(for: .documentDirectory, in: .userDomainMask).first else {
      return true
    }
    // What is written into them later is left out, too.
    for name in ["mmkv", "Download"] {
      var folder = documents.appendingPathComponent(name, isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      do {
        try files.createDirectory(at: folder, withIntermediateDirectories: true)
        try folder.setResourceValues(values)
      } catch {
        NSLog("The folder %@ stays in backups: %@", name, error.localizedDescription)
      }
    }
    return true
  }
}
