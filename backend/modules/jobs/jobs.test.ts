import { GetModularFeedDocument } from '@/graphql/generated/feed';
import {
  EvaluateJobPostDocument,
  GetEmployerImageUrlDocument,
  GetJobDocument,
  GetMyJobsDocument,
  ProcessJobPostSectionDocument,
  PurchaseJobPostDocument,
  SelectUserJobInterestsDocument,
} from '@/graphql/generated/jobs';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { JobApplyMethod, WageRate, WageType } from '@/graphql/generated/schema';
import { GetSearchSuggestionsDocument } from '@/graphql/generated/search';
import { CreateSearchAlertDocument, GetSearchAlertsDocument } from '@/graphql/generated/search-alerts';
import { TestBackend } from '../../testing/testBackend';
import { jobs } from './jobs';
import { jobsModule } from './jobsModule';

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function search(parameters: Record<string, string> = {}, as?: string) {
  const searchParams = Object.entries({ QUERY_SOURCE: 'jobs', ...parameters }).map(([key, value]) => ({
    key,
    value,
  }));
  const seen = [];
  let pageCursor: string | null | undefined;
  do {
    const { data } = await backend.ask(
      GetModularFeedDocument,
      { input: { searchParams, pageCursor } },
      { as },
    );
    seen.push(...(data?.modularFeed?.looseTiles ?? []));
    pageCursor = data?.modularFeed?.pageCursor;
  } while (pageCursor);
  return seen.flatMap((tile) => ('job' in tile && tile.job ? tile.job : []));
}

const titles = async (...args: Parameters<typeof search>) =>
  (await search(...args)).map(({ title }) => title);

const findJob = async (jobId: string) => (await backend.ask(GetJobDocument, { input: { jobId } })).data?.job;

describe('the feed of jobs', () => {
  it('shows every open job once, on several pages', async () => {
    const jobs = await search();
    expect(jobs.length).toBeGreaterThan(30);
    expect(new Set(jobs.map(({ jobId }) => jobId)).size).toBe(jobs.length);
    expect(jobs.map(({ title }) => title)).not.toContain('Pumpkin picker');
  });

  it.each<[string, Record<string, string>, string[]]>([
    ['the beginning of a word', { q: 'booksel' }, ['Bookseller']],
    ['one of several wishes', { q: 'Dishwasher, Welder' }, ['Dishwasher', 'Welder']],
    ['a discipline', { JOB_DISCIPLINE: '12' }, ['After-school tutor, math', 'Classroom assistant']],
    ['an employment type', { employment_type: 'TEMPORARY' }, ['Roofer, summer season']],
    ['a place far away', { lat: '47.6', lon: '-122.3' }, []],
  ])('keeps to %s', async (_, parameters, expected) => {
    expect((await titles(parameters)).sort()).toEqual(expected);
  });

  it('begins with what somebody is interested in', async () => {
    await backend.ask(SelectUserJobInterestsDocument, { input: { selections: ['42'] } }, { as: 'buyer' });
    expect((await search({}, 'buyer')).slice(0, 3).map(({ industry }) => industry)).toEqual(
      Array(3).fill('Manufacturing'),
    );
    expect((await search())[0]?.industry).not.toBe('Manufacturing');
  });

  it('finds jobs like one, also of another name', async () => {
    const similar = await titles({
      QUERY_SOURCE: 'SIMILAR_JOBS',
      vertical: 'JOBS',
      q: 'Welder',
      JOB_DISCIPLINE: '42',
    });
    expect(similar.sort()).toEqual(['Machine operator', 'Quality inspector', 'Welder']);
  });
});

it('takes a job from sight with the account of its employer', async () => {
  const shop = backend.world.people.named('shop');
  const [job] = jobs(backend.world).of(shop.id);
  const find = async () => [
    (await findJob(job?.id ?? ''))?.title,
    (await titles()).includes(job?.title ?? ''),
    (await backend.send('GET', `/job/detail/${job?.id}`)).status,
  ];
  expect(await find()).toEqual([job?.title, true, 200]);
  shop.state = 'deleted';
  expect(await find()).toEqual([undefined, false, 404]);
});

it('suggests titles that lead to jobs', async () => {
  const { data } = await backend.ask(GetSearchSuggestionsDocument, { prefix: 'deliv', vertical: 'JOBS' });
  expect(data?.suggestions?.suggestions).toMatchObject([
    { label: 'delivery driver', actionPath: 'jobsfeed?q=delivery+driver&QUERY_SOURCE=jobs' },
  ]);
});

it('tells an alert for jobs from one for things of the same name', async () => {
  for (const QUERY_SOURCE of ['jobs', 'items']) {
    const searchParams = Object.entries({ q: 'piano', QUERY_SOURCE }).map(([key, value]) => ({ key, value }));
    const { errors } = await backend.ask(CreateSearchAlertDocument, { searchParams }, { as: 'buyer2' });
    expect(errors).toBeUndefined();
  }
  const { data } = await backend.ask(GetSearchAlertsDocument, {}, { as: 'buyer2' });
  expect(data?.searchAlerts?.alerts).toMatchObject([{ vertical: 'JOBS' }, { vertical: null }]);
});

it('brings an application to the employer', async () => {
  const [job] = await search({ q: 'forklift' });
  expect(job?.apply?.method).toBe(JobApplyMethod.Website);
  const { pathname } = new URL(job?.apply?.value ?? '');
  await backend.send('POST', pathname, 'name=Ann&email=ann%40lindora.test&letter=I+can+start+now');
  expect(backend.world.outbox.list()[0]).toMatchObject({
    subject: 'Ann applies as Forklift operator',
    to: 'jobs@route-66-logistics.test',
  });
});

describe('posting a job', () => {
  const overviewSection = {
    applyMethod: JobApplyMethod.Email,
    applyValue: 'me@lindora.test',
    companyName: 'Torres Bikes',
    employmentType: 'PART_TIME',
    jobCategory: '22',
    jobDescription: 'You repair bikes. '.repeat(10),
    jobTitle: 'Bike mechanic',
    zipcode: '62704',
  };
  const detailsSection = {
    wageType: WageType.FixedAmount,
    wageRate: WageRate.Hourly,
    wageMinAmountDollars: '20',
  };
  const ids = { jobId: 'job-1', analyticsId: 'try-1' };

  const check = (changes: object = {}, as = 'buyer') =>
    backend.ask(
      ProcessJobPostSectionDocument,
      {
        input: {
          ...ids,
          formValues: { overviewSection: { ...overviewSection, ...changes }, detailsSection },
        },
      },
      { as },
    );
  const post = (as = 'buyer') => backend.ask(PurchaseJobPostDocument, ids, { as });

  async function pay() {
    const input = { sku: 'job_post', postId: ids.jobId };
    const { data } = await backend.ask(StartPurchaseDocument, { input }, { as: 'buyer' });
    const order = data?.startPurchase;
    const sale = await backend.send('POST', '/platform-store/sell', { device: 'phone', ...order });
    const { proof } = await sale.json();
    await backend.ask(CompletePurchaseDocument, { orderId: order?.orderId ?? '', proof }, { as: 'buyer' });
  }

  it('takes a check, the fee and a review; then everybody sees it', async () => {
    expect((await post()).errors).toBeDefined();
    const { data } = await check();
    expect(data?.processJobPostSection).toMatchObject({
      errorsOverviewSection: [],
      errorsDetailsSection: [],
    });
    const evaluation = await backend.ask(EvaluateJobPostDocument, { jobId: ids.jobId }, { as: 'buyer' });
    expect(evaluation.data?.evaluateJobPost).toMatchObject({ priceToDisplay: '$25.00', sku: 'job_post' });
    expect((await post()).errors?.[0]?.extensions?.code).toBe('NOT_PAID');

    await pay();
    const paid = await backend.ask(EvaluateJobPostDocument, { jobId: ids.jobId }, { as: 'buyer' });
    expect(paid.data?.evaluateJobPost).toMatchObject({ priceToDisplay: '$0.00', sku: null });
    expect((await post()).data?.purchaseJobPost?.success).toBe(true);
    expect((await post()).data?.purchaseJobPost?.success).toBe(true);
    const mine = await backend.ask(GetMyJobsDocument, {}, { as: 'buyer' });
    expect(mine.data?.myJobs).toHaveLength(1);
    expect(await findJob(ids.jobId)).toBeNull();
    const email = 'buyer@lindora.test';
    const send = async (form: Record<string, string>) =>
      (await backend.send('POST', '/my-jobs', String(new URLSearchParams({ email, ...form })))).text();
    expect(await (await backend.send('GET', '/my-jobs')).text()).toContain('Log in');
    expect(await send({ password: 'wrong' })).not.toContain('Bike mechanic');
    expect(await send({ password: 'lindora-town' })).toContain('Under review');

    backend.world.people.named('buyer').secondStep = 'code';
    const asked = await send({ password: 'lindora-town' });
    expect(asked).not.toContain('Bike mechanic');
    const reference = /name="reference" value="([^"]+)"/.exec(asked)?.[1] ?? '';
    expect(await send({ reference, code: 'guess' })).not.toContain('Bike mechanic');
    const code = backend.world.outbox.list()[0]?.code ?? '';
    expect(await send({ reference, code })).toContain('Under review');

    expect(jobsModule.actions?.[0]?.run(backend.world)).toContain('Bike mechanic');
    expect(await findJob(ids.jobId)).toMatchObject({ wage: { wageDisplayValue: '$20 an hour' } });
    expect(await titles({ q: 'bike mechanic' })).toEqual(['Bike mechanic']);
  });

  it('takes another job written over a posted one for what it is', async () => {
    const skuOf = async () =>
      (await backend.ask(EvaluateJobPostDocument, { jobId: ids.jobId }, { as: 'buyer' })).data
        ?.evaluateJobPost?.sku;
    await check();
    await pay();
    backend.clock.advance({ hours: 3 });
    await check();
    expect(await skuOf()).toBeNull();
    await check({ jobTitle: 'Bike courier' });
    expect(await skuOf()).toBe('job_post');
  });

  it('says what is wrong, and takes nothing of others', async () => {
    const { data: refused } = await check({ jobTitle: 'No scam', zipcode: '1' });
    const fieldNames = refused?.processJobPostSection?.errorsOverviewSection?.map(
      ({ fieldName }) => fieldName,
    );
    expect(fieldNames).toEqual(['Job location', 'Job description']);
    expect(refused?.processJobPostSection?.errorsDetailsSection).toHaveLength(1);

    const slot = await backend.ask(GetEmployerImageUrlDocument, {}, { as: 'seller' });
    const companyLogo = { id: slot.data?.employerImageUrl?.id ?? '' };
    expect((await check({ companyLogo })).data?.processJobPostSection?.errorsOverviewSection).toHaveLength(1);

    await check();
    expect((await check({}, 'seller')).errors).toBeDefined();
    const formValues = { overviewSection, detailsSection };
    const input = { jobId: '5001', analyticsId: 'try-1', formValues };
    expect(
      (await backend.ask(ProcessJobPostSectionDocument, { input }, { as: 'buyer' })).errors,
    ).toBeDefined();
    expect((await post('seller')).errors).toBeDefined();
  });
});
