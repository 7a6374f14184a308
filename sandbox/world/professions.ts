/**
 * A fixed table of professions with the ids of their sample members; the last one has none, so an
 * empty list must be expected.
 */
export interface Profession {
  id: number
  title: string
  /** Members of the sample. */
  members: number[]
}

export const professions: Profession[] = [
  { id: 1, title: '产品经理', members: [1001, 1007, 1016, 1029, 1040] },
  { id: 2, title: '研发工程师', members: [1005, 1006, 1008, 1009, 1014, 1020, 1024, 1031, 1034] },
  { id: 3, title: '设计师', members: [1010, 1030] },
  { id: 4, title: '门店与零售', members: [1011, 1012, 1013, 1037] },
  { id: 5, title: '灯塔管理员', members: [] },
]
