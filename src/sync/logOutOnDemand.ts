let logOut: () => Promise<void> = () => Promise.reject(new Error('nobody logs out yet'));

/** Leaving the phone is more than the synchronisation knows of, so it is handed in when the app starts. */
export function handleLogOut(own: () => Promise<void>): void {
  logOut = own;
}

/** The back end wants the customer to leave this phone. */
export const logOutOnDemand = () => logOut();
