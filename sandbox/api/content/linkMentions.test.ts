/*
 * Checks which names in a text become links, and that an empty choice gives undefined rather than
 * the text.
 */
import { expect, test } from 'vitest'
import { linkMentions } from './linkMentions'

const tang = { 唐小满: [{ id: 'kt-1008' }] }

// One account is chosen for the name, so the first mention uses it up and the second stays plain.
test.each([
  ['nobody', '你好', {}, undefined],
  ['a person', '看看 @唐小满。', tang, /^看看 <dref t=1 v=1008 [^>]*>@唐小满<\/dref>。$/],
  ['a person of the older list', '@唐小满', { 唐小满: ['kt-1008'] }, /^<dref .*@唐小满/],
  ['a name only typed after that', '@唐小满 @唐小满', tang, /<\/dref> @唐小满$/],
  ['the assistant', '@AI小栖 好', { AI小栖: [{ id: '238681864' }] }, /^@AI小栖 好$/],
])('a text that mentions %s', (_, text, chosen, linked) => {
  const marked = linkMentions(text, JSON.stringify(chosen))
  if (linked) expect(marked).toMatch(linked)
  else expect(marked).toBeUndefined()
})
