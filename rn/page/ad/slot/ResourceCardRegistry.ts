/*
 * Ties each style name to the component that draws it, and several names may share one component,
 * as `job_recruit` and `job_card` do. `satisfies` checks that every entry takes the common card
 * props, yet keeps the exact keys in the type, so a misspelt key is caught where the record is
 * read by name. It is a plain object and so also answers to inherited names such as `constructor`:
 * a lookup with a name from a reply must ask for own keys first.
 */
import type { ComponentType } from 'react'
import AdCardRouter from '@/page/ad/AdCardRouter'
import BadgedResourceCard from '@/page/ad/slot/BadgedResourceCard'
import CompanyCircleResourceCard from '@/page/ad/slot/CompanyCircleResourceCard'
import GeneralCircleResourceCard from '@/page/ad/slot/GeneralCircleResourceCard'
import HotPostsResourceCard from '@/page/ad/slot/HotPostsResourceCard'
import JobDetailResourceCard from '@/page/ad/slot/JobDetailResourceCard'
import JobLineResourceCard from '@/page/ad/slot/JobLineResourceCard'
import PositionsResourceCard from '@/page/ad/slot/PositionsResourceCard'
import PromoteResourceCard from '@/page/ad/slot/PromoteResourceCard'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'
import TwoLineResourceCard from '@/page/ad/slot/TwoLineResourceCard'

/** What draws a slot, by its `styleName`. */
const ResourceCardRegistry = {
  hot_posts: HotPostsResourceCard,
  company_circle: CompanyCircleResourceCard,
  general_circle: GeneralCircleResourceCard,
  job_recruit: JobLineResourceCard,
  member_sideline: TwoLineResourceCard,
  job_detail: JobDetailResourceCard,
  promote_mgmt: PromoteResourceCard,
  company_card: BadgedResourceCard,
  company_link_card: TwoLineResourceCard,
  ad: AdCardRouter,
  job_card: JobLineResourceCard,
  gold_account_position_card: PositionsResourceCard,
} satisfies Record<string, ComponentType<SlotCardProps>>

export default ResourceCardRegistry
