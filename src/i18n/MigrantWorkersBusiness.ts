/** These texts are agreed on: keep also those that no screen shows yet. */
export const MigrantWorkersBusiness = {
  MWToB: ['农民工返乡创业', 'Migrant workers return home to start businesses'],
}
