import { createHash } from 'node:crypto';
import { HEADER_DEVICE_TOKEN } from '@/config/headers/names';
import {
  ForceBucketForStatsigExperimentDocument,
  GetAllStatsigExperimentsDocument,
  RemoveForcedBucketForStatsigExperimentDocument,
} from '@/graphql/generated/experiments';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();

const deviceID = createHash('sha256').update('my phone').digest('hex');
const phone = { headers: { [HEADER_DEVICE_TOKEN]: 'my phone' } };

const forcedOn = async (sender: object) => {
  const { data } = await backend.ask(GetAllStatsigExperimentsDocument, undefined, sender);
  return data?.statsigExperimentationList?.forcedExperiments;
};
const valuesOf = async (identities: object) =>
  (await backend.send('POST', '/v1/initialize', identities)).json();

it('puts one device into a group until it is taken out again', async () => {
  const input = { experimentId: 'loop_community', groupId: 'Control', hashedId: deviceID };
  await backend.ask(ForceBucketForStatsigExperimentDocument, { input });
  expect(await forcedOn(phone)).toMatchObject([
    {
      experimentId: 'loop_community',
      groups: [
        { name: 'Control', selected: true },
        { name: 'Test', selected: false },
      ],
    },
  ]);
  expect(await forcedOn({})).toEqual([]);
  expect(await valuesOf({ deviceID })).toEqual({
    loop_community: { isEnabled: false, isSaveEnabled: false },
  });

  const refused = { input: { ...input, groupId: 'nonsense' } };
  expect((await backend.ask(ForceBucketForStatsigExperimentDocument, refused)).errors).toHaveLength(1);
  await backend.ask(RemoveForcedBucketForStatsigExperimentDocument, { input });
  expect(await valuesOf({ deviceID })).toEqual({});
});
