/** Whether the phone is on a Wi-Fi. A host without the platform's network module cannot tell. */
export async function isOnWifi() {
  try {
    const { default: network } = await import('@react-native-community/netinfo')
    // Only the kind of network is asked for: nobody else's server is.
    network.configure({ reachabilityShouldRun: () => false })
    return (await network.fetch()).type === 'wifi'
  } catch {
    return false
  }
}
