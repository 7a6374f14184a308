import { once } from 'es-toolkit'

/** The platform's network module, which some hosts lack. It is configured once: that ends what others listen to. */
export const networkModule = once(async () => {
  const { default: network } = await import('@react-native-community/netinfo')
  // Only the kind of network is asked for: nobody else's server is.
  network.configure({ reachabilityShouldRun: () => false })
  return network
})
