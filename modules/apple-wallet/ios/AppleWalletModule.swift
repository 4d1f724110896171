import ExpoModulesCore
import PassKit

public class AppleWalletModule: Module {
  // The dialog does not hold on to its delegate.
  private var offer: PassOffer?

  public func definition() -> ModuleDefinition {
    Name("AppleWallet")

    AsyncFunction("showAddPassControllerFromURL") { (url: URL, promise: Promise) in
      URLSession.shared.dataTask(with: url) { data, _, _ in
        DispatchQueue.main.async { self.show(data, promise) }
      }.resume()
    }
  }

  private func show(_ data: Data?, _ promise: Promise) {
    guard let data, let pass = try? PKPass(data: data),
      let dialog = PKAddPassesViewController(pass: pass),
      let screen = appContext?.utilities?.currentViewController()
    else { return promise.reject("ERR_PASS_INVALID", "The pass is invalid") }
    offer = PassOffer(pass, promise)
    dialog.delegate = offer
    // A swipe would close it without a word to its delegate.
    dialog.isModalInPresentation = true
    screen.present(dialog, animated: true)
  }
}

private final class PassOffer: NSObject, PKAddPassesViewControllerDelegate {
  private let pass: PKPass
  private let promise: Promise

  init(_ pass: PKPass, _ promise: Promise) {
    self.pass = pass
    self.promise = promise
  }

  func addPassesViewControllerDidFinish(_ controller: PKAddPassesViewController) {
    controller.dismiss(animated: true)
    promise.resolve(PKPassLibrary().containsPass(pass))
  }
}
