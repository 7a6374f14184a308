const types = { predecessor: 1, position: 2, alumni_talk: 3, int_reco: 4 }

const isTab = (id: string): id is keyof typeof types => Object.hasOwn(types, id)

/** How records name a tab. */
export const commonPingParams = (id: string) => (isTab(id) ? { type: types[id] } : {})
