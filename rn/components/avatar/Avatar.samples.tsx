/*
 * Builds a table of named states for `Avatar` and gives it to `samplesOf`. The table starts with a
 * round avatar for each key of `AVATAR_SIZE_MAP`, and goes on with single cases: a logo, a border,
 * a badge, and pictures that are missing or fail.
 */
import type { ComponentProps } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { AVATAR_SIZE_MAP } from '@/components/avatar/avatarSizes'
import { getMemberIconUri } from '@/components/member/getMemberIconUri'
import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'

const uri = people.elite.avatar
/**
 * For the states where loading has to fail: `Avatar` then turns to `errorUrl`, or without one to
 * the placeholder of a round avatar or the plain ground of a square one.
 */
const broken = '/api/pictures/avatar/0.svg'
const logo = '/api/pictures/company/302.svg'

const sizes = Object.keys(AVATAR_SIZE_MAP)
const bySize = sizes.map(size => [size, { uri, size, shape: 'round' }])

const states: Record<string, ComponentProps<typeof Avatar>> = {
  ...Object.fromEntries(bySize),
  公司标志: { uri: logo, size: 'l', resizeMode: 'contain' },
  有边框: { uri, size: 'l', shape: 'round', border: true },
  角标: {
    uri,
    size: 'l',
    shape: 'round',
    iconUri: getMemberIconUri(1),
    iconStyle: { width: 18, height: 18, right: -1, bottom: -1 },
  },
  没有图: { uri: '', size: 'l', shape: 'round' },
  没有标志: { uri: '', size: 'l' },
  打不开: { uri: broken, size: 'l', shape: 'round' },
  打不开时的图: { uri: broken, size: 'l', shape: 'round', errorUrl: people.vip.avatar },
}

export default samplesOf(Avatar, states, { inline: true })
