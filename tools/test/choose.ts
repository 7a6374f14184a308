import { waitFor } from '@testing-library/react'
import type { startHost } from './startHost'

/** Takes a choice that the host offers over the pages, as soon as it does: a dialog's button, or a sheet's option. */
export const choose = ({ overlays }: Pick<ReturnType<typeof startHost>, 'overlays'>, text: string) =>
  waitFor(() => {
    const top = overlays.shown.at(-1)
    const choices = top?.kind === 'dialog' ? top.buttons : top?.kind === 'sheet' ? top.options : []
    const choice = choices.find(choice => choice.text === text)
    if (!top || !choice) throw new Error(`The host offers no "${text}", but ${JSON.stringify(choices)}`)
    overlays.close(top, choice.onPress)
  })
