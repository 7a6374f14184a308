/*
 * Checks that plain values given to a `List` and its `Item` end up in styled text.
 */
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { List } from '@/components/layout/List'

test('a number gets the look of a text: the device draws none without', () => {
  render(
    <List renderHeader={() => '求职意向'}>
      <List.Item renderTitle="期望城市" renderOperation={3} />
    </List>,
  )
  const sizeOf = (text: string) => getComputedStyle(screen.getByText(text)).fontSize
  // 16px is the header's size, 14px that of the operation, here the bare number 3.
  expect(['求职意向', '3'].map(sizeOf)).toEqual(['16px', '14px'])
})
