import { waitFor } from '@testing-library/react'
import type { startHost } from './startHost'

/**
 * Takes a choice that the host offers over the pages, as soon as it does: the button of a dialog or the option of a sheet
 * with this text, otherwise the last. Answers what was asked: `expect(await answerHost(host)).toMatchObject({ title })`.
 */
export const answerHost = ({ overlays }: Pick<ReturnType<typeof startHost>, 'overlays'>, text?: string) =>
  waitFor(() => {
    const asked = overlays.shown.at(-1)
    const choices = asked?.kind === 'dialog' ? asked.buttons : asked?.kind === 'sheet' ? asked.options : []
    const choice = text === undefined ? choices.at(-1) : choices.find(choice => choice.text === text)
    if (!asked || !choice) throw new Error(`The host offers no "${text}", but ${JSON.stringify(choices)}`)
    overlays.close(asked, choice.onPress)
    return asked
  })
