import { PeopleRecommendList } from '@/page/network/people/PeopleRecommendList'

const PeopleToKnow = () => <PeopleRecommendList maxPages={1} />

/** People whom the member could know, for a board that asks for them. */
export const contactBoard = { contact_rec: PeopleToKnow }
