    /// The stored card must not travel into somebody's backup, nor onto another phone.
    private func forbidBackups() {
        let home = URL(fileURLWithPath: NSHomeDirectory(), isDirectory: true)
        let places = ["Documents", "Library/Application Support", "Library/Cookies", "Library/HTTPStorages",
                      "Library/Preferences", "Library/WebKit"]
        for place in places {
            var folder = home.appendingPathComponent(place, isDirectory: true)
            var values = URLResourceValues()
            values.isExcludedFromBackup = true
            do {
                // Before anything lies in it: a folder's mark holds for all that comes later.
                try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
                try folder.setResourceValues(values)
            } catch {
                NSLog("%@ may be backed up: %@", place, error.localizedDescription)
            }
        }
    }

    /// The phone may tell of the tap that starts the app before the shell can hear it: here it waits for the shell.
    func userNotificationCenter(
        _ center: UNUserNotificationCenter,
        didReceive response: UNNotificationResponse,
        withCompletionHandler completionHandler: @escaping () -> Void
    ) {
        var token: NSObjectProtocol?
        token = NotificationCenter.default.addObserver(forName: .capacitorViewDidAppear, object: nil, queue: .main) { _ in
            if let token {
                NotificationCenter.default.removeObserver(token)
            }
            center.delegate?.userNotificationCenter?(
                center,
                didReceive: response,
                withCompletionHandler: completionHandler
            )
        }
    }

    func application(
        _ application: UIApplication,
        didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
    ) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }

    func application(
        _ application: UIApplication,
        didReceiveRemoteNotification userInfo: [AnyHashable: Any],
        fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
    ) {
        let name = Notification.Name("didReceiveRemoteNotification")
        NotificationCenter.default.post(name: name, object: nil, userInfo: userInfo)
        completionHandler(.noData)
    }
