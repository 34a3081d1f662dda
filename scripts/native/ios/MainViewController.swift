/// The phone hands the shell's messages to every frame, also to leaflets and films of other hosts: with them a frame could
/// change the session, or put another page in the app's place. So only the app's own page is heard.
class MainViewController: CAPBridgeViewController, WKScriptMessageHandler {
    private let handler = "bridge"

    override func capacitorDidLoad() {
        guard let messages = webView?.configuration.userContentController else { return }
        messages.removeScriptMessageHandler(forName: handler)
        messages.add(self, name: handler)
    }

    func userContentController(_ controller: WKUserContentController, didReceive message: WKScriptMessage) {
        guard message.frameInfo.isMainFrame else { return }
        let shell = webView?.uiDelegate as? WKScriptMessageHandler
        shell?.userContentController(controller, didReceive: message)
    }
}
