import { sampleCompanies } from '../companies'
import { alumni } from './alumni'
import { colleagues } from './colleagues'
import type { GossipCircle } from './GossipDraft'
import { interns } from './interns'
import { peers } from './peers'
import { riverside } from './riverside'
import { trends } from './trends'

/** By what requests and routes name a circle: that of a company has the number of the company. */
export const webcidOf = ({ id, company }: GossipCircle) => company ?? id

const ofCompanies = sampleCompanies.map(
  ({ id, name }) =>
    colleagues.find(({ circle }) => circle?.company === id)?.circle ?? {
      id: id * 10,
      company: id,
      title: `${name}同事圈`,
    },
)
const ofOthers = [...peers, ...alumni, trends, interns, riverside].flatMap(({ circle }) => circle ?? [])

/** Every circle in which members write anonymously. Some have no posts yet. */
export const sampleCircles: readonly GossipCircle[] = [...ofCompanies, ...ofOthers]

export const findCircle = (webcid?: number | string) =>
  sampleCircles.find(circle => webcidOf(circle) === Number(webcid))
