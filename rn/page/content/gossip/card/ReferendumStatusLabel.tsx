/*
 * Maps the status number of a vote to its label and draws that label as a small tag.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** How a vote on the deletion of a post stands. */
export const referendumLabels: Record<number, string> = {
  1: '正在公投',
  2: '公投无效',
  3: '公投通过',
  4: '公投未通过',
  5: '公投无结果',
  6: '公投被否决',
}

const { Tag } = makeParts(tokens => ({
  Tag: text({
    alignSelf: 'center',
    marginLeft: 4,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: tokens['common-tertiary'],
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 14,
    color: tokens['common-secondary'],
  }),
}))

/**
 * A missing status counts as 0, which has no label, so nothing is drawn. The same goes for an
 * unlisted number such as 7.
 */
export const ReferendumStatusLabel = ({ voteStatus = 0 }: { voteStatus?: number }) =>
  referendumLabels[voteStatus] ? <Tag>{referendumLabels[voteStatus]}</Tag> : null
