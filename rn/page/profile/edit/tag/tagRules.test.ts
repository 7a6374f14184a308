/*
 * Checks the rules for tags without drawing a page: which roots the sections yield, what a tree
 * shows and counts as chosen, what a search leaves and when a short tag is refused. Trees are
 * mostly compared as one string of names, so that order is checked along with content. Within a
 * test the taps build on each other, as they change one `TagTree`.
 */
import { expect, test } from 'vitest'
import { convertRootTags } from '@/page/person/tag/convertRootTags'
import { namesOf, type SkillTagNode } from '@/page/person/tag/skillTags'
import { chooseShortTag } from '@/page/profile/edit/tag/chooseShortTag'
import { TagTree } from '@/page/profile/edit/tag/TagTree'
import { filterSections } from '@/page/profile/edit/tag/useTagSearch'

/**
 * Strings become leaves. A leaf has no `sub` at all, and `getTags` drops such a tag at the top
 * level.
 */
const tag = (name: string, ...sub: (string | SkillTagNode)[]): SkillTagNode => ({
  name,
  ...(sub.length > 0 && { sub: sub.map(one => (typeof one === 'string' ? { name: one } : one)) }),
})

const work = { name: '', tags: [tag('P', 'p1'), tag('Q')] }
const abilities = { name: '职场综合能力', tags: [tag('A', 'a1'), tag('B', 'b1')] }

test.each([
  ['a job', [work, abilities], {}, '工作内容 A B'],
  ['a job, without common abilities', [work, abilities], { filterCommonTag: 1 }, 'P Q'],
  ['work with a name', [{ ...work, name: '其他' }, abilities], {}, 'A B'],
  ['studies', [work, abilities], { isStudent: true, isFromStudent: true }, 'P A B'],
  ['studies of who works', [work, abilities], { isStudent: true }, 'A B'],
  ['studies that are none', [work, abilities], { isFromStudent: true }, ''],
  ['three sections', [work, abilities, work], {}, ''],
])('the top level of %s', (_, sections, rules, expected) => {
  expect(namesOf(convertRootTags(sections, rules)).join(' ')).toBe(expected)
})

const shown = (tree: TagTree) => namesOf(tree.getState().tags).join(' ')

test('a tag that is checked reveals what lies below it, and that stays', () => {
  const tree = new TagTree([tag('工作', tag('甲', '甲1', '甲2'), '乙')], [], [])
  expect(shown(tree)).toBe('工作 甲 乙')
  tree.handlePressTag('甲', true)
  expect(shown(tree)).toBe('工作 甲 甲1 甲2 乙')
  tree.handlePressTag('甲1', true)
  // Opening 甲 put its children into the row and took its `sub` away, so unchecking it folds
  // nothing up.
  tree.handlePressTag('甲', false)
  tree.handlePressTag('乙', true)
  expect(shown(tree)).toBe('工作 甲 甲1 甲2 乙')
  // Each of the four taps drew a higher index: 乙 has the fourth, 甲1 the second, and 甲 was
  // unchecked by the third.
  expect(tree.getSelectedTags()).toEqual(['乙', '甲1'])
})

test('what is chosen at first is seen, however deep it lies, and what the tree lacks stays chosen', () => {
  const opening = [{ name: '丁' }, { name: '口才' }].map(one => ({ ...one, checked: true }))
  const roots = [
    tag('工作', tag('甲', tag('丙', '丁')), { name: '预设', type: 512 }, { ...tag('组', '组员'), tag_type: 256 }),
    { ...tag('能力', '一', '二', '三'), max_children: 2 },
    tag('空'),
  ]
  // Passed twice: the first marks 丁 in the tree, the second keeps 口才, which the tree lacks. 丁
  // still counts once, since others that are shown are left out.
  const tree = new TagTree(roots, opening, opening)
  // 丁 is checked and so opens 丙 and 甲 above it. 组 stays closed, 三 is cut off by `max_children`,
  // and 空 has nothing below it.
  expect(shown(tree)).toBe('工作 甲 丙 丁 预设 组 能力 一 二')
  tree.handlePressTag('组', true)
  expect(shown(tree)).toContain('组 组员 能力')
  // 组 is checked, but it heads a group and is not counted.
  expect(tree.getSelectedTags().toSorted()).toEqual(['丁', '口才', '预设'].toSorted())
})

test('names from a search are checked where the tree has them, and chosen beside it where not', () => {
  const tree = new TagTree([tag('工作', '甲', tag('乙', '丙'))], [], [])
  tree.addFound(['丙', '别的'])
  expect(shown(tree)).toBe('工作 甲 乙 丙')
  expect(tree.getSelectedTags().toSorted()).toEqual(['丙', '别的'].toSorted())
  // The tree has no such tag, so only the list of others changes.
  tree.handlePressTag('别的', false)
  expect(tree.getSelectedTags()).toEqual(['丙'])
})

// 市场 is kept for one child and loses the other; 销售管理 matches by its own name and keeps both. A
// blank word filters nothing.
test.each([
  ['销', '市场:销售 销售管理:团队,目标 单独'],
  ['  ', '市场:销售,运营 销售管理:团队,目标 产品:设计 单独'],
])('a search for "%s" leaves %s', (word, expected) => {
  const tags = [tag('市场', '销售', '运营'), tag('销售管理', '团队', '目标'), tag('产品', '设计'), tag('单独')]
  const [section] = filterSections([{ name: '', tags }], word)
  const told = section?.tags?.map(({ name, sub }) => (sub ? `${name}:${namesOf(sub).join()}` : name))
  expect(told?.join(' ')).toBe(expected)
})

const five = ['一', '二', '三', '四', '五'].map(tag_text => ({ tag_text }))

// The order of the checks matters: '二' is already chosen, so it is taken out even though five is
// the limit.
test.each([
  ['九个字的标签真的太长', false, '标签文案不超过8个字'],
  ['会 做饭', true, '标签不能含有标点符号或空格'],
  ['会 做饭', false, '最多可选5个标签'],
  ['二', true, four()],
])('a short tag "%s", of my own: %s', (tag_text, is_custom, expected) => {
  expect(chooseShortTag(five, { tag_text, is_custom })).toEqual(expected)
})

/**
 * A declaration, because the table above calls it before this line is reached; a `const` would not
 * be set yet.
 */
function four() {
  return five.filter(({ tag_text }) => tag_text !== '二')
}
