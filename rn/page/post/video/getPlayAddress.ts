import { delay } from 'es-toolkit'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getResourceUri } from '@/core/share/getResourceUri'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

/** Nobody waits longer for the host's cache than it could save. */
const patience = 500

/** Where the video is played from: the host's cache, the network, or the file that is still being published. */
export async function getPlayAddress({ url, path }: VideoRecord) {
  if (!url) return path ? getResourceUri({ path }) : ''
  const cached = await Promise.race([askHost(KeltoNative.getHttpProxyCacheServerUrl, url), delay(patience)])
  return cached || url
}
