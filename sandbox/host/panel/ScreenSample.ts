export interface ScreenSample {
  /** What the screen is called in the panel. */
  title: string
  /** What it is opened with: a query or a whole route, or several of them by what they show. */
  opened: string | Record<string, string>
}

export const screen = (title: string, opened: ScreenSample['opened'] = ''): ScreenSample => ({ title, opened })

/** A line for each of an area's screens, and for those that are registered elsewhere. */
export type ScreenSamples<Screens = unknown> = Record<keyof Screens, ScreenSample> & Record<string, ScreenSample>
