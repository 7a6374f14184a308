/*
 * Supplies one wrapper that fills its parent with the page background.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const PageWrapperStyles = makeParts(tokens => ({
  Wrapper: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))
