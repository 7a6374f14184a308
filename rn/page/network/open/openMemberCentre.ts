import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Where memberships are bought; it learns from where the member came. */
export const openMemberCentre = (fr = '') => openNodePage('uh_memlist', { fr, is_mem_pop: 1 }, { data: '' })
