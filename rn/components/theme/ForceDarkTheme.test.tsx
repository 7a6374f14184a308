/*
 * Checks that a forced dark theme reaches all three ways of reading it: the page context of a
 * class component, the hook, and the argument of the child function.
 */
import { render } from '@testing-library/react'
import { Component, use } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { ForceDarkTheme } from '@/components/theme/ForceDarkTheme'
import { useTheme } from '@/components/theme/useTheme'
import { PageContext } from '@/core/page/PageContext'

class OldPart extends Component {
  static contextType = PageContext
  /**
   * Only a type: `declare` leaves no field behind that would overwrite the context React sets.
   */
  declare context: React.ContextType<typeof PageContext>
  override render = () => <Text>{String(this.context.theme.isDark)} </Text>
}
const NewPart = () => <Text>{String(useTheme().isDark)} </Text>

const Page = ({ forceDark }: { forceDark: boolean }) => (
  <ForceDarkTheme appContext={use(PageContext)} forceDark={forceDark}>
    {theme => (
      <>
        <OldPart />
        <NewPart />
        <Text>{String(theme.isDark)}</Text>
      </>
    )}
  </ForceDarkTheme>
)

test.each([true, false])('class and function components below are dark when forced: %s', forceDark => {
  // Three answers with single spaces between, such as “true true true”. With false nothing is
  // wrapped, and all three come from the surroundings, which are light here.
  expect(render(<Page forceDark={forceDark} />).container.textContent).toBe(Array(3).fill(forceDark).join(' '))
})
