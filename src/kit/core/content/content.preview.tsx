import { useState } from 'react';
import { Box } from '../Box';
import { Divider } from '../Divider';
import { Switch } from '../form/Switch';
import { Table, TableBody, TableCell, TableHead, TableRow } from '../Table';
import { Text } from '../Text';
import { Accordion } from './Accordion';
import { Collapse } from './Collapse';
import { ContentBlock } from './ContentBlock';
import { HTMLContent } from './HTMLContent';
import { Ratings } from './Ratings';

const story = 'Solid oak, two metres long, with a few marks from ten good years of dinners. '.repeat(6);

const weekday = 'Monday';
const terms = `<h2>Terms of use</h2><p>Be <b>kind</b>, meet in a <i>public</i> place and read
  <a href="https://lindora.test/help">our advice</a>.</p><ol><li>Look at the item.</li><li>Then pay.</li></ol>`;

function Folded() {
  const [open, setOpen] = useState(false);
  return (
    <Box>
      <Switch checked={open} onChange={(_, value) => setOpen(value)}>
        <Text>Ship this item</Text>
      </Switch>
      <Collapse in={open}>
        <Text>{story}</Text>
      </Collapse>
    </Box>
  );
}

export const preview = {
  title: 'Content',
  Component: () => (
    <>
      <ContentBlock title="Description" collapsible maxHeight={96}>
        <Text>{story}</Text>
      </ContentBlock>
      <Divider />
      <Accordion title="Delivery" initialOpen>
        <Text>Pick it up, or have it brought.</Text>
      </Accordion>
      <Divider />
      <HTMLContent content={terms} />
      <Folded />
      <Table>
        <TableHead>
          <TableRow>
            {['Day', 'Views'].map((head) => (
              <TableCell key={head} component="th">
                {head}
              </TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          <TableRow>
            <TableCell component="th" scope="row">
              {weekday}
            </TableCell>
            <TableCell>{12}</TableCell>
          </TableRow>
        </TableBody>
      </Table>
      <Ratings rating={3.6} total={24} size={20} />
    </>
  ),
};
