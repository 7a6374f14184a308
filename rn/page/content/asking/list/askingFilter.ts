/*
 * Describes filters as the server sends them and as the channel uses them: pairs of a company name
 * and a topic name, to which ids may be added for the request. Names are the common ground, since
 * shortcuts, options and shown texts are matched by them.
 */
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'

const option = record({ id, name: text }, 'name')

/** Some come as their name alone. */
const named: Shape<Shaped<typeof option>> = value => option(typeof value === 'string' ? { name: value } : value)
const shortcut = record({ company: named, tag: named })

/** A filter that the channel offers at once. */
export interface FilterShortcut extends Shaped<typeof shortcut> {}

export const filterShortcuts = record({ tags: listOf(shortcut) })
export const filterOptions = record({ company: listOf(option), tag: listOf(option) })

/** All that can be chosen. */
export interface FilterOptions extends Shaped<typeof filterOptions> {}

export interface FilterNames {
  company: string
  tag: string
}

/**
 * The ids stay undefined when a name is not among the loaded options, as with the entry for
 * everything.
 */
export interface FilterValue extends FilterNames {
  cid?: number | string
  tag_id?: number | string
}

export const everything = '全部'
export const noFilter: FilterNames = { company: everything, tag: everything }

/**
 * An empty name counts as everything, just like a missing one.
 */
export const namesOfShortcut = ({ company, tag }: FilterShortcut): FilterNames => ({
  company: company?.name || everything,
  tag: tag?.name || everything,
})

/**
 * 鹿栈数据 with 加班 gives "鹿栈数据·加班", 全部 with 面试 gives "面试", and noFilter gives an empty text, which
 * callers read as no filter.
 */
export const filterText = ({ company, tag }: FilterNames) =>
  [company, tag].filter(name => name && name !== everything).join('·')
