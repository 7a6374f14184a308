import type { LoadPage } from '@/core/page/lazyPage'

/** The screens that the host looks for in a certain bundle, whatever their area, in the order that it expects. */
export const fixedScreens = {
  AdModule: [
    'AdIncentiveVideo',
    'AlumniCirclePage',
    'GrowthRegistryToAction',
    'GrowthRegistryToSilentUsers',
    'GrowthRegistryToStudents',
    'GrowthRegistryToVipAction',
    'MemberIncentiveVideo',
  ],
  AppModule: ['MainFeedListV7'],
} as const

type FixedScreens = typeof fixedScreens

/** Those of one bundle. Each is listed once it exists. */
export type ScreensOf<Bundle extends keyof FixedScreens> = Partial<Record<FixedScreens[Bundle][number], LoadPage>>

/** Makes the compiler refuse them elsewhere, in words that say where they belong. */
export type NoFixedScreens = {
  [Bundle in keyof FixedScreens as FixedScreens[Bundle][number]]?: `rn/${Bundle}.ts registers this screen`
}
