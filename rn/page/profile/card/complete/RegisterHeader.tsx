/*
 * Draws the coloured head of the registration pages: `regPage` picks one of two fixed lists of
 * items, and `CardForms` shows it with the scope it was given.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { CardForms } from '@/page/profile/card/form/CardForms'
import type { FormItem, FormScope } from '@/page/profile/card/form/FormItem'
import { realnameFormItem } from '@/page/profile/card/form/personItems'
import { RegisterAvatar, RegisterGender, RegisterHeaderInfoFilled } from '@/page/profile/card/form/registerItems'

/**
 * The height of the status bar is added to the padding, so a bar of 24 gives 84 and the content
 * starts below it.
 */
const { Head, Ground } = makeParts((tokens, isDark) => ({
  Ground: view({ paddingTop: 6, backgroundColor: tokens['bg-card'] }),
  Head: view({ paddingTop: 60 + STATUS_BAR_HEIGHT, backgroundColor: isDark ? tokens['common-blue-bg'] : '#DBEFFF' }),
}))

const name = realnameFormItem({ size: 'big' })
/**
 * The name item is copied with a `render` of its own, which calls the original one inside Ground.
 * The other two items go in as they are.
 */
const asked: FormItem[] = [
  RegisterAvatar,
  { ...name, render: scope => <Ground>{name.render?.(scope)}</Ground> },
  RegisterGender,
]
/**
 * Also the choice when the scope has no `params`, since a missing `regPage` is not 1.
 */
const filled = [RegisterAvatar, RegisterHeaderInfoFilled]

/** Who somebody is that registers: asked for on the first page, and told on all others. */
export const RegisterHeader = (scope: Omit<FormScope, 'context'>) => (
  <Head>
    <CardForms {...scope} forms={scope.params?.regPage === 1 ? asked : filled} />
  </Head>
)
