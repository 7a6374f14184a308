import { readRecord } from '@/core/events/formatData'
import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PackageInfo } from '@/core/host/methods/TrackingMethods'
import { ping } from '@/core/tracking/ping'

/** The version of each bundle that the host has loaded. */
async function getPackageVersions() {
  const answer = await inTime(askHost(KeltoNative.getReactPackageInfo))
  if (answer !== undefined) {
    ping({ event_name: 'react_package_info', scene: 'getReactPackageInfo', extra: { info: answer } })
  }

  const { business_bundle, memory_page, platform_bundle = '' } = readRecord(answer) as PackageInfo
  const versions = { ...business_bundle, ...memory_page, platform: platform_bundle }
  return new Map(
    Object.entries(versions).map(([name, version]) => [
      name,
      String(version)
        .split('.')
        .filter((_, at) => at !== 2)
        .join('.'),
    ]),
  )
}

/** The signs between "Z" and "a" count as letters in the names of bundles. */
const bundleFile = /\/([a-z[\\\]^_`\d.]*)\.bundle/gi
const bundleName = /^[a-z[\\\]^_`]*/i

/** The text, such as an error's stack, with versions in the place of the bundles' hashed file names. */
export async function rewriteBundlePaths(text: string) {
  const versions = await getPackageVersions()
  return text.replace(bundleFile, (file, path: string) => {
    const [name = ''] = bundleName.exec(path) ?? []
    const hashes = path.slice(name.length).split('.').filter(Boolean)
    const version = hashes.length <= 3 && versions.get(name)
    return version ? `/${version}` : file
  })
}

const harmless =
  'Should have a queue. You are likely calling Hooks conditionally, which is not allowed. ' +
  '(https://react.dev/link/invalid-hook-call)'

/** An error of React itself that harms nothing, and is not reported. */
export function checkErrorIsIgnore(error?: Partial<Error> | null) {
  const text = error?.message || error?.stack
  return Boolean(text?.includes(harmless))
}
