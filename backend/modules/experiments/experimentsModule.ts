import { invalidInput } from '../../errors';
import { readJson } from '../../http/readJson';
import { json } from '../../http/respond';
import type { BackendModule } from '../../module';
import { type Experiment, knownExperiments } from './experimentGroups';
import { changeGroups, forcedGroupOf, identitiesOf } from './forcedGroups';

const toRecord = ({ id, idType, status, groups, usualGroup }: Experiment, forcedGroup?: string) => ({
  experimentId: id,
  idType,
  status,
  layerId: id.split(/[_-]/)[0],
  description: `Changes ${Object.keys(groups.Test ?? {}).join(', ')}`,
  groups: Object.keys(groups).map((name) => ({ name, selected: name === (forcedGroup ?? usualGroup) })),
});

/** Stands for the service that puts people into the groups of experiments. */
export const experimentsModule: BackendModule = {
  name: 'experiments',
  routes: [
    {
      method: 'POST',
      path: '/v1/initialize',
      /** Answers only groups that differ from everybody's, which the app knows. */
      handle: async (request, _, context) => {
        const { userID, deviceID } = await readJson(request);
        const values = knownExperiments.flatMap((experiment) => {
          const group = forcedGroupOf(context, experiment, { userID, deviceID });
          return group === undefined ? [] : [[experiment.id, experiment.groups[group]]];
        });
        return json(Object.fromEntries(values));
      },
    },
  ],
  resolvers: {
    Query: {
      statsigExperimentationList: (_, __, context) => {
        const all = knownExperiments.map((experiment) => ({
          experiment,
          group: forcedGroupOf(context, experiment, identitiesOf(context)),
        }));
        return {
          forcedExperiments: all.flatMap(({ experiment, group }) =>
            group === undefined ? [] : toRecord(experiment, group),
          ),
          experiments: all.flatMap(({ experiment, group }) =>
            group === undefined ? toRecord(experiment) : [],
          ),
        };
      },
    },
    Mutation: {
      forceBucketForStatsigExperiment: (_, { input }, { world }) => {
        const { experimentId, groupId, hashedId } = input;
        const experiment = knownExperiments.find(({ id }) => id === experimentId);
        if (!experiment?.groups[groupId]) throw invalidInput('There is no such group.');
        changeGroups(world, hashedId, (groups) => groups.set(experimentId, groupId));
        return true;
      },
      removeForcedBucketForStatsigExperiment: (_, { input }, { world }) => {
        changeGroups(world, input.hashedId, (groups) => groups.delete(input.experimentId));
        return true;
      },
    },
  },
};
