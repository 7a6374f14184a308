/** The platform's network module: a phone on a Wi-Fi. */
export const networkState = {
  configure() {},
  addListener() {},
  removeListeners() {},
  getCurrentState: async () => ({
    type: 'wifi',
    isConnected: true,
    isInternetReachable: true,
    isWifiEnabled: true,
    details: { isConnectionExpensive: false },
  }),
}
