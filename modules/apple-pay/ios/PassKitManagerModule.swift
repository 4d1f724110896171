import ExpoModulesCore
import PassKit

struct SummaryItem: Record {
  @Field var label: String = ""
  @Field var amount: Double = 0
}

struct SheetRequest: Record {
  @Field var paymentSummaryItems: [SummaryItem] = []
  @Field var merchantIdentifier: String = ""
  @Field var merchantCapabilities: String = ""
  @Field var countryCode: String = ""
  @Field var currencyCode: String = ""
  @Field var supportedNetworks: [String] = []
}

/// The app shows no alert for a failure with this number in its message.
private let closedByShopper = "617: the sheet was closed"

private func networks(_ names: [String]) -> [PKPaymentNetwork] {
  let known: [String: PKPaymentNetwork] = ["amex": .amex, "discover": .discover, "masterCard": .masterCard, "visa": .visa]
  return names.compactMap { known[$0] }
}

private func hasCard(_ names: [String]) -> Bool {
  PKPaymentAuthorizationController.canMakePayments(usingNetworks: networks(names))
}

private func paymentRequest(_ asked: SheetRequest) -> PKPaymentRequest {
  let request = PKPaymentRequest()
  request.merchantIdentifier = asked.merchantIdentifier
  request.merchantCapabilities = asked.merchantCapabilities == "capability3DS" ? .threeDSecure : []
  request.countryCode = asked.countryCode
  request.currencyCode = asked.currencyCode
  request.supportedNetworks = networks(asked.supportedNetworks)
  // By way of its text, so that 19.99 gains no binary residue.
  request.paymentSummaryItems = asked.paymentSummaryItems.map {
    PKPaymentSummaryItem(label: $0.label, amount: NSDecimalNumber(string: String($0.amount)))
  }
  return request
}

/// One showing of the sheet. Its promise is settled when the sheet has gone.
private final class Sheet: NSObject, PKPaymentAuthorizationControllerDelegate {
  private let controller: PKPaymentAuthorizationController
  private let promise: Promise
  private var token: [String: Any]?

  init(_ request: PKPaymentRequest, promise: Promise) {
    controller = PKPaymentAuthorizationController(paymentRequest: request)
    self.promise = promise
    super.init()
    controller.delegate = self
  }

  func show() {
    controller.present { [promise] isShown in
      if !isShown { promise.reject("ERR_APPLE_PAY", "Apple Pay could not be opened") }
    }
  }

  func paymentAuthorizationController(
    _ controller: PKPaymentAuthorizationController,
    didAuthorizePayment payment: PKPayment,
    handler completion: @escaping (PKPaymentAuthorizationResult) -> Void
  ) {
    let method = payment.token.paymentMethod
    token = [
      // A simulator's token is empty.
      "paymentData": (try? JSONSerialization.jsonObject(with: payment.token.paymentData)) ?? [String: Any](),
      "paymentMethod": [
        "displayName": method.displayName ?? "",
        "network": method.network?.rawValue ?? "",
        "type": method.type == .debit ? "debit" : "credit"
      ],
      "transactionIdentifier": payment.token.transactionIdentifier
    ]
    completion(PKPaymentAuthorizationResult(status: .success, errors: nil))
  }

  func paymentAuthorizationControllerDidFinish(_ controller: PKPaymentAuthorizationController) {
    controller.dismiss { [promise, token] in
      if let token {
        promise.resolve(token)
      } else {
        promise.reject("ERR_APPLE_PAY_CLOSED", closedByShopper)
      }
    }
  }
}

public final class PassKitManagerModule: Module {
  /// The controller does not keep its delegate.
  private var sheet: Sheet?

  public func definition() -> ModuleDefinition {
    Name("PassKitManager")

    AsyncFunction("getApplePayStatusForNetworks") { (names: [String]) -> [String] in
      [
        PKPaymentAuthorizationController.canMakePayments() ? "available" : "unavailable",
        hasCard(names) ? "setup" : "notSetup"
      ]
    }

    AsyncFunction("tryPaymentWithApplePay") { (asked: SheetRequest, promise: Promise) in
      guard hasCard(asked.supportedNetworks) else {
        PKPassLibrary().openPaymentSetup()
        promise.reject("ERR_APPLE_PAY_CLOSED", closedByShopper)
        return
      }
      self.sheet = Sheet(paymentRequest(asked), promise: promise)
      self.sheet?.show()
    }.runOnQueue(.main)
  }
}
